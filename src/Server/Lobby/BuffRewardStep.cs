/*
 * Adds up to two extra rewards to a won battle whose mode has the normal rating flag. The buffs
 * are checked independently, so one win can bring both, and each reward names the buff it came
 * from.
 */
namespace ZarnGame.Server;

/// <summary>What account buffs add to a ladder win: the arena's highest gold reward, or a piece of one of its heroes.</summary>
public sealed class BuffRewardStep : ConclusionStep
{
    public override void AddTo(Conclusion conclusion)
    {
        if (conclusion.Outcome.Mode.RatingFlag != EBattleConclusionParam.ELO_Normal || conclusion.Result != EBattleResult.Win) return;
        var buffs = conclusion.Account.Data.GetActiveBattleWinPlayerBuffs();
        var level = conclusion.Account.Player.ArenaLV;
        // The pattern takes the first buff and fails on a missing or empty list, so several buffs
        // of this type still give the gold once.
        if (buffs.GetValueOrDefault(EPlayerBuffType.BattleWin_AdditionalResource) is [var goldBuff, ..])
        {
            var gold = ArenaExcelManager.Instance.GetDataByLv(level, EArenaType.Standard)!.maxGold;
            conclusion.AddReward(
                EBattleConclusionParam.Reward_AdditionResource_ByTimeItem,
                new() { rewardType = FinalRewardType.Money, quantity = gold, fromBuffID = goldBuff.BuffID });
        }
        // The piece is drawn from the characters of the player's arena level. Nothing is added if
        // the draw yields null.
        if (buffs.GetValueOrDefault(EPlayerBuffType.BattleWin_AdditionalCharPiece) is [var heroBuff, ..]
            && RandomGenerator.GetRandomOneElementFromList(BaseCardExcelManager.Instance.getDataListLvRarity(level, CardRarityType.character)) is { } hero)
        {
            conclusion.AddReward(
                EBattleConclusionParam.Reward_AdditionalCharPiece_ByTimeItem,
                new() { rewardType = FinalRewardType.SpecificCard, intParam = hero.id, quantity = 1, fromBuffID = heroBuff.BuffID });
        }
    }
}
