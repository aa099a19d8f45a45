using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>One number in the level-up popup: it slides in, counts up to its new value, and shows the gain.</summary>
[NeedsRect]
public class SingleAttributeInLevelUpPanel : Component
{
    private const float CountSeconds = 0.5f;

    [Part] public Image image = null!;
    [Part] public Text titleText = null!;
    [Part] public Text valueText = null!;
    [Part] public Text LevelUpAttributeValueText = null!;

    /// <summary>Called once, when the row has finished.</summary>
    [NotCopied] public Action? finshCallback;

    [NotCopied] private float startValue;
    [NotCopied] private float diff;
    [NotCopied] private string prefix = "";
    [NotCopied] private string suffix = "";

    private Animator anim => GetComponent<Animator>()!;

    /// <param name="name">A parameter name of the attribute name table.</param>
    public void Init(string name, float value, float difference)
    {
        var row = AttributeTextHandler.RowOf(name);
        image.Sprite = StaticDataGetter.LoadAttrIconSprite(row.iconName);
        Init(row.GetMetaName(), row.prefix, row.suffix, value, difference);
    }

    public void Init(string title, string valuePrefix, string valueSuffix, float value, float difference)
    {
        prefix = valuePrefix;
        suffix = valueSuffix;
        startValue = value;
        diff = difference;
        titleText.Content = title;
        LevelUpAttributeValueText.Content = diff == 0 ? "" : $"({AttributeTextHandler.FormatGain(diff, suffix)})";
        ShowValue(value);
    }

    public void StartAnim() => anim.SetTrigger("FirstShow");

    /// <summary>The first animation calls it.</summary>
    public void StartTick()
    {
        AudioManager.Instance.PlaySound(SoundEvent.LevelUpOneValue);
        StartRoutine(Tick());
    }

    /// <summary>The second animation calls it.</summary>
    public void FinishAnim()
    {
        var finished = finshCallback;
        finshCallback = null;
        finished?.Invoke();
    }

    /// <summary>Shows the final value and finishes at once.</summary>
    public void Skip()
    {
        StopAllRoutines();
        QuickEnd();
        anim.ResetTrigger("FirstShow");
        anim.ResetTrigger("SecondShow");
        anim.Play("Done");
        FinishAnim();
    }

    /// <summary>The value as it is shown while it counts.</summary>
    protected virtual float Round(float value) => MathF.Truncate(value);

    private IEnumerator Tick()
    {
        // An unchanged number has nothing to count.
        for (float share = 0; share < 1 && diff != 0;)
        {
            share = Math.Min(1, share + Clock.FrameTime / CountSeconds);
            ShowValue(Round(startValue + diff * share));
            yield return Wait.FixedStep;
        }
        QuickEnd();
        yield return Wait.Seconds(0.1f);
        anim.SetTrigger("SecondShow");
    }

    private void QuickEnd() => ShowValue(startValue + diff);

    private void ShowValue(float value) => valueText.Content = prefix + AttributeTextHandler.Format(value) + suffix;
}

/// <summary>The row of the growth ratio, which counts in tenths.</summary>
public class SingleAttributeInLevelUpPanel_Growth : SingleAttributeInLevelUpPanel
{
    protected override float Round(float value) => MathF.Round(value, 1);
}
