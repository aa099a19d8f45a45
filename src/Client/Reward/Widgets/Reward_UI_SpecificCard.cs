/*
 * Draws the card whose id is in intParam, first its picture and then its decoration with type
 * icon, name, level and cost switched off, and adds the count.
 */
using Engine;

namespace ZarnGame.Client;

public class Reward_UI_SpecificCard : Reward_UI_Base
{
    [Part] public GeneralCard generalCard = null!;
    [Part] public Text rewardText = null!;

    public override void Init(SingleFinalRewardData singleFinalRewardData)
    {
        generalCard.InitBasicImage(singleFinalRewardData.intParam);
        generalCard.InitDecoration(singleFinalRewardData.intParam, 1, showCardFuncTypeIcon: false, showName: false, showLevel: false, showCost: false);
        rewardText.Content = CountOf(singleFinalRewardData);
    }
}
