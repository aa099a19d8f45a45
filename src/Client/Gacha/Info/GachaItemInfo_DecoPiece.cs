/*
 * Shows a decoration's pieces like the decoration itself, but under the name for pieces.
 */
namespace ZarnGame.Client;

public sealed class GachaItemInfo_DecoPiece(GachaItemInfo_PrefabSetting row) : GachaItemInfo_Deco(row)
{
    protected override string NameOf(HomeLandFacilityExcelEntity deco) => deco.itemNameInPieceFormat;
}
