/*
 * Adds the round's win and loss counters to a result block and takes the rating out of it. SetData
 * lets the base fill the block, looks up the round record and has ShowCounts set the layout before
 * it queues the counters. Widget then maps the queued keys to the two number fields.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A player's block in the result of a fair fight. The own one has the round's wins and losses, with a mark on the one that grew.</summary>
public class FairFightResultPlayerInfo : BattleResultPlayerInfo
{
    private const float HeightWithCounts = 274;
    private const float HeightWithoutCounts = 176;

    [Part] private SceneObject counts = null!;
    [Part] private UI_ScrollingNumber winTimeText = null!;
    [Part] private SceneObject winTimePlusOne = null!;
    [Part] private UI_ScrollingNumber loseTimeText = null!;
    [Part] private SceneObject loseTimePlusOne = null!;

    public override void SetData(PlayerBase player, FinishBattleEvent? finish, bool isSelf, bool isLoser, bool isDraw, PlayerELOChange? eloChange = null)
    {
        base.SetData(player, finish, isSelf, isLoser, isDraw, eloChange);
        var round = isSelf && !isDraw ? finish.Item<BattleConclusion_FairBattle>()?.fairPlayer : null;
        ShowCounts(round is not null);
        if (round is null) return;

        winTimePlusOne.Active = !isLoser;
        loseTimePlusOne.Active = isLoser;
        // The counters roll from the value before this fight to the one after it. With 5 wins and
        // 1 loss after a victory, wins go from 4 to 5 and losses stay at 1; Math.Max keeps a count
        // of 0 from starting at -1.
        SetScrollNumbers(EBattleResultText.winTimeText, Math.Max(0, round.thisRoundWinTime - (isLoser ? 0 : 1)), round.thisRoundWinTime);
        SetScrollNumbers(EBattleResultText.loseTimeText, Math.Max(0, round.thisRoundLoseTime - (isLoser ? 1 : 0)), round.thisRoundLoseTime);
        scrollingListStep2.AddRange([EBattleResultText.winTimeText, EBattleResultText.loseTimeText]);
    }

    /// <summary>There is no rating to wait for.</summary>
    public override void ScrollingELO() => AfterScrollingAnimation1();

    protected override UI_ScrollingNumber Widget(EBattleResultText key) => key switch
    {
        EBattleResultText.winTimeText => winTimeText,
        EBattleResultText.loseTimeText => loseTimeText,
        _ => base.Widget(key),
    };

    private void ShowCounts(bool areShown)
    {
        // Drops what was queued before this point. SetData adds the counters after this call, so
        // clearing any later would lose them.
        scrollingListStep2.Clear();
        ratingArea.Active = false;
        counts.Active = areShown;
        Object.Rect.Height = areShown ? HeightWithCounts : HeightWithoutCounts;
    }
}
