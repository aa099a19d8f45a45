using Engine;

namespace ZarnGame.Battle;

/// <summary>Tells the others that a player is thinking: a word with one, two, three dots.</summary>
public class ThinkingDialog : DialogSubBase
{
    [Part] public Text thinkingText = null!;

    /// <summary>Seconds of one round of the dots.</summary>
    public float period = 1;
    [NotCopied] private string thinkingStr = "";
    [NotCopied] private float counter;
    [NotCopied] private bool showThinking;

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
        thinkingStr = Localizer.GetLocalization("BattlePlayerInfoPanel", "Thinking", isShowErrorLog: true);
        type = EDialogSubType.Thinking;
        showTime = 5;
    }

    protected override void OnFrame()
    {
        if (!showThinking) return;
        counter += Clock.FrameTime;
        var dots = 1 + (int)(counter % period / period * 3);
        thinkingText.Content = thinkingStr + new string('.', dots);
        if (counter >= showTime) counter = 0;
    }
}
