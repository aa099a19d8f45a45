/*
 * Shows a decoration's picture and count, and for DecorationPieces also two backing images taken
 * from its rarity. The backs are set at once, while the main picture arrives later through
 * RewardWidgets.Into.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A homeland decoration, or pieces of one.</summary>
public class Reward_UI_Decoration : Reward_UI_Base
{
    [Part] public Image decoImage = null!;
    [Part] public Image decoPiece1 = null!;
    [Part] public Image decoPiece2 = null!;
    [Part] public Text quantityText = null!;

    public override void Init(SingleFinalRewardData singleFinalRewardData)
    {
        decoPiece1.Object.Active = decoPiece2.Object.Active = singleFinalRewardData.rewardType == FinalRewardType.DecorationPieces;
        quantityText.Content = CountOf(singleFinalRewardData);
        // Needs both the decoration's row and its rarity; without either, the pictures stay as
        // they are, but the count is already set.
        if (HomeLandFacilityExcelManager.Instance.GetDataByID(singleFinalRewardData.stringParam) is not { decoRarityExcel: { } rarity } facility) return;

        decoPiece1.Sprite = StaticDataGetter.Load_Homeland_Facility_Icon_Piece_Back(rarity.pieceBackImg1);
        decoPiece2.Sprite = StaticDataGetter.Load_Homeland_Facility_Icon_Piece_Back(rarity.pieceBackImg2);
        AsyncDataGetter.Load_Homeland_Facility_IconWithAsync(facility.UIImage, RewardWidgets.Into(decoImage));
    }
}
