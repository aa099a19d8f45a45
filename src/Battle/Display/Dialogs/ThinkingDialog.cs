using Engine;

namespace ZarnGame.Battle;

/// <summary>Tells the others why they wait for a player: a word with one, two, three dots.</summary>
public class ThinkingDialog : DialogSubBase
{
    private const float ThinkingTime = 5;
    private const float LongestTurn = 60;

    [Part] public Text thinkingText = null!;

    /// <summary>Seconds of one round of the dots.</summary>
    public float period = 1;
    [NotCopied] private string thinkingStr = "";
    [NotCopied] private float counter;
    [NotCopied] private bool showThinking;

    /// <param name="isAway">The player has no connection. That is told until their turn ends.</param>
    public void Explain(bool isAway)
    {
        thinkingStr = Localizer.GetLocalization("BattlePlayerInfoPanel", isAway ? "Away" : "Thinking");
        showTime = isAway ? LongestTurn : ThinkingTime;
    }

    public override void OnShow()
    {
        base.OnShow();
        if (!showThinking) counter = 0;
        showThinking = true;
    }

    public override void BeforeClose()
    {
        base.BeforeClose();
        showThinking = false;
    }

    protected override void OnCreated()
    {
        type = EDialogSubType.Thinking;
        showTime = ThinkingTime;
    }

    protected override void OnFrame()
    {
        if (!showThinking) return;
        counter += Clock.FrameTime;
        // The text ends in three dots, of which the last two come and go.
        var hidden = 2 - (int)(counter % period / period * 3);
        thinkingText.Content = thinkingStr[..Math.Max(0, thinkingStr.Length - hidden)];
        if (counter >= showTime) counter = 0;
    }
}
