using Engine;

namespace ZarnGame.Battle;

/// <summary>Words across the whole screen.</summary>
public class PureStringCutInPanel : PassingCutInPanel
{
    [Part] public Text showText = null!;
    [NotCopied] private int showTime;

    /// <param name="hideCallBack">Called when it has gone.</param>
    public void Init(string text, Action? hideCallBack)
    {
        Prepare(hideCallBack);
        showText.Content = text;
        showTime = (int)GameDefinitions.Instance.CUTIN_ULTIMATE_SHOW_TIME;
    }

    protected override object Stay() => Wait.Seconds(showTime);
}
