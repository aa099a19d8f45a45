using Engine;

namespace ZarnGame;

/// <summary>A homeland decoration, or pieces of one.</summary>
public class Reward_UI_Decoration : Reward_UI_Base
{
    [Part] public Image decoImage = null!;
    [Part] public Image decoPiece = null!;
    [Part] public Text quantityText = null!;

    public override void Init(SingleFinalRewardData singleFinalRewardData)
    {
        decoPiece.Object.Active = singleFinalRewardData.rewardType == FinalRewardType.DecorationPieces;
        quantityText.Content = CountOf(singleFinalRewardData);
        if (HomeLandFacilityExcelManager.Instance.GetDataByID(singleFinalRewardData.stringParam) is { } facility)
            AsyncDataGetter.Load_Homeland_Facility_IconWithAsync(facility.UIImage, RewardWidgets.Into(decoImage));
    }
}
