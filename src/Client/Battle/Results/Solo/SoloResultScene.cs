/*
 * Stages a solo fight whose 3850 points beat a best of 2900. The event must be in the popup before
 * Init, which reads it. Rules and rewards are added by hand at the end, because the sample has no
 * singleBattleMainDB to supply them and StartAnim empties both lists.
 */
using static ZarnGame.Client.SampleResults;

namespace ZarnGame.Client;

/// <summary>A new record in the single-battle event.</summary>
public sealed class SoloResultScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        var popup = (SingleModeBattleResultPopup)BattleResultPopup.Of(EGameMode.PvAISpecialSingleMode);
        UpdateSingleBattleData fight = new() { singleFight = new() { score = 3850 }, pastBestFight = new() { score = 2900 } };
        popup.finishBattleEvent = Conclusion(new BattleConclusion_SingleBattle { updateSingleBattleData = fight });
        popup.Init(BattleOf(EGameMode.PvAISpecialSingleMode, 3100, 900), WonBy(0));
        popup.ShowWithoutPostBar();
        // The three lines add up to the score: 2600 + 950 + 300 = 3850.
        popup.ruleRegion.AddRule().Show("Heavy hitter", "One point for each point of damage dealt", 2600);
        popup.ruleRegion.AddRule().Show("Wanderer", "25 points for each step", 950);
        popup.ruleRegion.AddRule().Show("Builder", "100 points for each level of a wonder", 300);
        // Both thresholds, 3000 and 3500, lie between the old best and the new score.
        popup.AddRewardStep(new() { rewardType = RewardType.money, rewardQuantity = 200 }, 3000);
        popup.AddRewardStep(new() { rewardType = RewardType.chest, chestType = "silver", rewardQuantity = 1 }, 3500);
    }
}
