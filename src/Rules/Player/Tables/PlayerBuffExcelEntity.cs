/*
 * Describes a row of the buff table, which its manager serves by BuffID, and the kinds of bonus
 * that a row can name. The display text isn't stored in the row: BuffInfo looks it up by BuffID on
 * each read.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A timed bonus on battle rewards.</summary>
[ProtoContract]
public class PlayerBuffExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string BuffID { get; init; } = "";
    [ProtoMember(202)] public string BuffGroupID { get; init; } = "";
    [ProtoMember(203)] public EPlayerBuffType BuffType { get; init; }
    [ProtoMember(204)] public string buffImageName { get; init; } = "";

    public override string ID => BuffID;

    public string BuffInfo => Localizer.GetLocalization("PlayerBuffInfo", BuffID);
}

public sealed class PlayerBuffExcelManager : ExcelManager<PlayerBuffExcelManager, PlayerBuffExcelEntity, string>;

/// <summary>
/// Protobuf stores the number, which follows from the position, so a new kind belongs at the end; a
/// row without a kind reads as None.
/// </summary>
public enum EPlayerBuffType
{
    None,
    BattleWin_AdditionalChest,
    BattleWin_AdditionalResource,
    BattleWin_AdditionalCharPiece,
}
