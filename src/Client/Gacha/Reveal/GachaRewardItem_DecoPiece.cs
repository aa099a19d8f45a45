/*
 * Extends the decoration widget for pieces of one: it adds the backgrounds behind the piece and a
 * hint that the pieces can be transformed. The base class's Show runs first, because the tag it
 * sets is narrowed down here.
 */
using Engine;

namespace ZarnGame.Client;

public class GachaRewardItem_DecoPiece : GachaRewardItem_Deco
{
    [Part] private Image pieceImage1 = null!;
    [Part] private Image pieceImage2 = null!;
    [Part] private SceneObject canTransformText = null!;

    /// <summary>
    /// Lets a host fill the widget from a decoration directly, without a reward, and decide whether
    /// the marks appear.
    /// </summary>
    public void Init_DecoPiece(HomeLandFacilityExcelEntity deco, int quantity, bool showMarks) => Show(deco, quantity, showMarks);

    protected override void Show(HomeLandFacilityExcelEntity deco, int quantity, bool showMarks)
    {
        base.Show(deco, quantity, showMarks);
        var held = Player.playerOwnedDecoPiecesData?.GetValueOrDefault(deco.DecoID);
        // The tag stays only if the player has neither the decoration, as checked by the base, nor
        // any entry for its pieces.
        newTag.Active &= held is null;
        canTransformText.Active = showMarks && quantity + held?.ownedPieces >= deco.decoRarityExcel?.requirNum;
        if (deco.decoRarityExcel is not { } rarity) return;
        pieceImage1.Sprite = StaticDataGetter.Load_Homeland_Facility_Icon_Piece_Back(rarity.pieceBackImg1);
        pieceImage2.Sprite = StaticDataGetter.Load_Homeland_Facility_Icon_Piece_Back(rarity.pieceBackImg2);
    }
}
