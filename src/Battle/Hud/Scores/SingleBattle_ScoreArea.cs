/*
 * Reads one player's points per rule from the battle's runtime model and shows them as rows with a
 * total. Init picks the player and forces the numbers; Refresh reads again and redraws only if the
 * result differs from scoreTupleList, the last scores drawn. Init has to come first, because
 * Scores looks up playerIndex, which is -1 until then.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>A player's points during a scored battle: each rule and the total. The rules are explained while the info button is held.</summary>
[NeedsRect]
public class SingleBattle_ScoreArea : Component
{
    [Part] public SceneObject areaScoreRuleDetailDisplay = null!;
    [Part] public SingleBattle_RuleScorePrefab singleBattle_RuleScorePrefab = null!;
    [Part] public UI_ScrollingNumber totalScore = null!;
    [Part] public Text detailDescPattern = null!;

    [NotCopied] public int playerIndex = -1;
    [NotCopied] private readonly List<SingleBattle_RuleScorePrefab> ruleScoreList = [];
    [NotCopied] private readonly List<Text> detailDescs = [];
    [NotCopied] private List<(SingleBattle_PointExcelEntity row, long points)> scoreTupleList = [];

    public bool isOn => areaScoreRuleDetailDisplay.Active;

    /// <summary>Shows the area in a battle of the single-battle event, and hides it in any other.</summary>
    public void ShowFor(BattleController battle, PlayerBase? player)
    {
        Object.Active = battle.battleSetting.gameMode == EGameMode.PvAISpecialSingleMode && player is not null;
        if (Object.Active) Init(player!.playerIndex);
    }

    public void Init(int scoredPlayerIndex)
    {
        playerIndex = scoredPlayerIndex;
        // Scores reads playerIndex, so the index must be set before this. Without a battle or
        // scores the list is empty and the total below becomes 0.
        scoreTupleList = Scores() ?? [];
        ruleScoreList.Fill(singleBattle_RuleScorePrefab, scoreTupleList, static (row, score) =>
        {
            // Forced before Refresh calls SetNumber with the same points, so that a row doesn't
            // roll up from an older number when the area opens.
            row.ruleScore.SetNumberForce(score.points);
            row.Refresh(score);
        });
        detailDescs.Fill(detailDescPattern, scoreTupleList, static (text, score) => text.Content = score.row.rulePointDesc);
        totalScore.SetNumberForce(scoreTupleList.Sum(static score => score.points));
        Toggle(false);
    }

    public void Refresh()
    {
        // Rows and points are compared in order, so one changed number is enough to redraw. If
        // there are no scores to read, the last ones stay on show.
        if (Scores() is not { } scores || scores.SequenceEqual(scoreTupleList)) return;
        scoreTupleList = scores;
        // Only rows and total follow the new scores; the explanations keep the texts that Init
        // gave them.
        ruleScoreList.Fill(singleBattle_RuleScorePrefab, scores, static (row, score) => row.Refresh(score));
        totalScore.SetNumber(scores.Sum(static score => score.points), shouldJump: true);
    }

    public void Toggle(bool on) => areaScoreRuleDetailDisplay.Active = on;

    public void OnClick_Button() => Toggle(!isOn);

    private List<(SingleBattle_PointExcelEntity row, long points)>? Scores() => ClientBattleControllerBase.Instance?.runtimeModel?.GetScorePoints(playerIndex);
}
