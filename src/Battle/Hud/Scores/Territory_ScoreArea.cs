/*
 * Pairs the points of two players rule by rule and shows them with a total for each side. ShowFor
 * works out the two indices and calls Init, which hides the area if there are no pairs. Refresh
 * reads again and redraws only on a change. Both draw through Show, which keeps the drawn list in
 * scores for the next comparison.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Both players' points during a territory battle: each rule and the totals. The rules are explained while the area is held.</summary>
[NeedsRect]
public class Territory_ScoreArea : Component
{
    [Part] public SceneObject scoreRuleDetailPanel = null!;
    [Part] public Text detailPattern = null!;
    [Part] public TerritoryBattle_ScoreRuleItem rulePattern = null!;
    [Part] public UI_ScrollingNumber myTotalScore = null!;
    [Part] public UI_ScrollingNumber enemyTotalScore = null!;

    [NotCopied] private readonly List<TerritoryBattle_ScoreRuleItem> scoreRuleItems = [];
    [NotCopied] private readonly List<Text> details = [];
    [NotCopied] private List<(SingleBattle_PointExcelEntity Rule, long Mine, long Theirs)> scores = [];
    [NotCopied] private int playerIndex = -1;
    [NotCopied] private int enemyIndex = -1;

    /// <summary>Shows the area in a territory battle, from this seat's side, and hides it in any other.</summary>
    public void ShowFor(BattleController battle, int seat)
    {
        // Seat 1 faces player 0, and any other seat faces player 1, so this counts on two players
        // with the indices 0 and 1.
        if (battle.battleSetting.gameMode == EGameMode.UnionTerritoryFight) Init(seat, seat == 1 ? 0 : 1);
        else Object.Active = false;
    }

    public void Init(int playerIndex, int enemyIndex)
    {
        this.playerIndex = playerIndex;
        this.enemyIndex = enemyIndex;
        // ReadScores uses both indices, so they must be set before this.
        var now = ReadScores();
        Object.Active = now.Count > 0;
        details.Fill(detailPattern, now, static (text, score) => text.Content = score.Rule.rulePointDesc);
        ToggleDetail(false);
        if (!Object.Active) return;
        // The last battle's points must not roll down first.
        foreach (var number in Object.GetComponentsInChildren<UI_ScrollingNumber>(includeInactive: true)) number.SetNumberForce(0);
        Show(now);
    }

    public void Refresh()
    {
        // An empty reading is passed over, so the last numbers stay when the battle's model is
        // gone.
        if (ReadScores() is { Count: > 0 } now && !now.SequenceEqual(scores)) Show(now);
    }

    public void ToggleDetail(bool isOn) => scoreRuleDetailPanel.Active = isOn;

    private void Show(List<(SingleBattle_PointExcelEntity Rule, long Mine, long Theirs)> now)
    {
        scores = now;
        scoreRuleItems.Fill(rulePattern, scores, static (row, score) => row.Refresh(score.Rule, score.Mine, score.Theirs));
        myTotalScore.SetNumber(scores.Sum(static score => score.Mine));
        enemyTotalScore.SetNumber(scores.Sum(static score => score.Theirs));
    }

    private List<(SingleBattle_PointExcelEntity Rule, long Mine, long Theirs)> ReadScores()
    {
        var model = ClientBattleControllerBase.Instance?.runtimeModel;
        // Zip pairs by position and stops at the shorter list, so both players' scores must have
        // the rules in the same order; the rule itself is taken from the first player's. Points of
        // 3 and 5 against a single 2 give one pair, 3 to 2. If either player has no scores, the
        // result is empty.
        return [.. (model?.GetScorePoints(playerIndex) ?? []).Zip(
            model?.GetScorePoints(enemyIndex) ?? [], static (mine, theirs) => (mine.row, mine.points, theirs.points))];
    }
}
