using Engine;

namespace ZarnGame.Battle;

/// <summary>Tells the others why they wait for a player: a word with one, two, three dots.</summary>
public class ThinkingDialog : DialogSubBase
{
    [Part] public Text thinkingText = null!;

    /// <summary>Seconds of one round of the dots.</summary>
    public float period = 1;
    [NotCopied] private string thinkingStr = "";
    [NotCopied] private float counter;
    [NotCopied] private bool showThinking;

    /// <param name="textId">Of the category "BattlePlayerInfoPanel".</param>
    public void SetText(string textId) => thinkingStr = Localizer.GetLocalization("BattlePlayerInfoPanel", textId);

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
