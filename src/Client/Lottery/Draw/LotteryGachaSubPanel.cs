/*
 * Runs the ball draw as a loop of animation events. The roll's clip event releases the next upper
 * ball, that ball's own clip event sends it and its lower twin flying, and the upper ball's
 * arrival tells the stream panel to mark the tickets and either roll again or end the show. The
 * count of released balls ties the steps together, so the pair in flight is at that count minus
 * one. SetData must come first, since it rebuilds both rows and sets the count back to zero.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The draw machine. Each roll drops a ball, which flies to the row above while its twin flies to the row below.</summary>
[NeedsRect]
public class LotteryGachaSubPanel : Component
{
    [Part] private SingleLotteryBallObject topBallTemplate = null!;
    [Part] private SingleLotteryBallObject bottomBallTemplate = null!;
    [Part] private RectTransform topStopTemplate = null!;
    [Part] private RectTransform bottomStopTemplate = null!;
    [Part] private List<Text> unUseBallText = [];

    [NotCopied] private readonly List<SingleLotteryBallObject> winBalls_Top = [];
    [NotCopied] private readonly List<SingleLotteryBallObject> winballs_Bot = [];
    [NotCopied] private readonly List<RectTransform> allStopPoints_Top = [];
    [NotCopied] private readonly List<RectTransform> allStopPoints_Bot = [];

    /// <summary>How many balls have been released.</summary>
    [field: NotCopied]
    public int drawIndex { get; private set; }

    private LotteryStreamSubPanel streamSubPanel => GetComponentInParent<LotteryStreamSubPanel>()!;

    public void SetData(LotteryMainDBEntity lottery)
    {
        drawIndex = 0;
        var drawn = lottery.drawNumberList;
        if (lottery.GetExcel() is { NumberArea: [var lowest, var highest] })
        {
            // Takes the drawn numbers out, so no idle ball in the machine shows one of them. Zip
            // stops at the shorter list, and labels beyond it keep their text.
            var others = LotteryMainDBEntity.GetNonDuplicateNum(lowest, highest, highest - lowest).Except(drawn);
            foreach (var (label, number) in unUseBallText.Zip(others)) label.Content = $"{number}";
        }
        MakeRow(winBalls_Top, topBallTemplate, allStopPoints_Top, topStopTemplate, drawn, AnimCallback_DrawOneBall);
        MakeRow(winballs_Bot, bottomBallTemplate, allStopPoints_Bot, bottomStopTemplate, drawn, null);
    }

    public void Anim_StartRollAllBall()
    {
        GetComponent<Animator>()!.SetTrigger("StartRoll");
        AudioManager.Instance.PlaySound("LotteryRoll");
    }

    /// <summary>Clip event: the roll lets a ball drop.</summary>
    public void Anim_DrawOneBall()
    {
        // With no ball left to release, as when the numbers are still unknown, this only leads to
        // another roll.
        if (drawIndex >= winBalls_Top.Count) streamSubPanel.SA_DrawOneBallDown();
        else winBalls_Top[drawIndex++].StartNormalAnim();
    }

    public void AnimCallback_BallAnimToScri()
    {
        winBalls_Top[drawIndex - 1].StartScriptMove();
        winballs_Bot[drawIndex - 1].StartScriptMove();
    }

    /// <summary>Puts the balls before the n-th on their places at once.</summary>
    public void ForceCreateBall(int n)
    {
        // Counts from one: 3 places two balls, and the number of balls plus one places them all.
        drawIndex = Math.Clamp(n - 1, 0, winBalls_Top.Count);
        // The stops must be laid out before the balls copy their positions.
        UpdateUILayoutAndContentSizeFitter.UpdateNestedUI(Object.Rect);
        foreach (var ball in winBalls_Top.Take(drawIndex).Concat(winballs_Bot.Take(drawIndex))) ball.ForceMoveToTarget();
    }

    /// <summary>
    /// Given to the upper row alone, so it runs once for a pair. The count already includes the
    /// ball that has just landed.
    /// </summary>
    private void AnimCallback_DrawOneBall()
    {
        AudioManager.Instance.PlaySound("CardReveal");
        if (drawIndex < winBalls_Top.Count) streamSubPanel.SA_DrawOneBallDown();
        else streamSubPanel.SA_DrawAllBallDown();
    }

    /// <summary>The balls are made anew, because a flight leaves them moved and with their animator off.</summary>
    private static void MakeRow(
        List<SingleLotteryBallObject> balls, SingleLotteryBallObject ballTemplate, List<RectTransform> stops, RectTransform stopTemplate,
        List<int> numbers, Action? onArrival)
    {
        foreach (var ball in balls) Destroy(ball.Object);
        balls.Clear();
        while (stops.Count < numbers.Count) stops.Add(SceneObject.Instantiate(stopTemplate.Object, stopTemplate.Parent).Rect);
        // Stops are kept between rounds, so those beyond the new count are hidden.
        foreach (var (index, stop) in stops.Index()) stop.Object.Active = index < numbers.Count;
        balls.Fill(ballTemplate, [.. numbers.Zip(stops)], (ball, pair) => ball.SetData(pair.First, pair.Second, onArrival));
    }
}
