using Engine;

namespace ZarnGame.Ui;

/// <summary>Texts that lay themselves out in their own way.</summary>
public sealed class MessagesTextsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        // The sample template is for developers.
        Tolerate(ScreenFaultKind.Untranslated);
        // Its letters are bent into a circle.
        Tolerate(ScreenFaultKind.TextOverflow, "circle");
        StaticDataGetter.Templates.Instantiate(nameof(AutoChangeFontTextComponentManager));
        var sample = StaticDataGetter.Templates.Instantiate(nameof(MessagesTexts), Manager.panelParentTrans)!.GetComponent<MessagesTexts>()!;
        sample.circle.FillTheCircle();
        sample.shortened.Content = sample.shortened.GetComponent<TruncateTextToEllipsis>()!.Truncate("The Honourable Society of Rolling Dice");
        UnderLineTextCreator.CreateUnderLine(sample.underlined);
        Step("copy", sample.copied.CopyClipBoard);
    }
}

/// <summary>One of each.</summary>
[NeedsRect]
public sealed class MessagesTexts : Component
{
    [Part] public CurveTextVer2 circle = null!;
    [Part] public Text shortened = null!;
    [Part] public Text underlined = null!;
    [Part] public LongPressedCopyText copied = null!;
}
