/*
 * Draws the character card whose id is in intParam, with its active card shown, and writes the
 * reward's quantity beside it.
 */
using Engine;

namespace ZarnGame.Client;

public class Reward_UI_SpecificCharCard : Reward_UI_Base
{
    [Part] public GeneralCharCard generalCharCard = null!;
    [Part] public Text rewardText = null!;

    public override void Init(SingleFinalRewardData singleFinalRewardData)
    {
        generalCharCard.InitBasicImage(singleFinalRewardData.intParam, showActiveCard: true);
        rewardText.Content = CountOf(singleFinalRewardData);
    }
}
