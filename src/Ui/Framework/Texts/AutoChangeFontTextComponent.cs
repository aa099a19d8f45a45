/*
 * Copies a language setting onto the text of the same object. OnCreated finds the text, and
 * OnStarted asks the manager once for the setting of className in the current language; without a
 * manager or a setting the text keeps its look. After a change of language the new setting has to
 * be passed to ApplyLanguageTextSettingToText.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>Gives its text the look that its class has in the player's language.</summary>
[NeedsRect]
public class AutoChangeFontTextComponent : Component
{
    public string className = "";
    [NotCopied] private Text? textComponent;

    /// <summary>
    /// Does nothing until OnCreated has found a text, or if the object has none.
    /// </summary>
    public void ApplyLanguageTextSettingToText(LanguageTextSetting setting)
    {
        if (textComponent is not { } text) return;
        text.Style = new TextStyle
        {
            Font = setting.font,
            Size = setting.bestFit ? setting.maxSize : setting.fontSize,
            Weight = setting.fontStyle,
            Color = setting.textColor,
            LineHeight = setting.lineSpacing,
            LetterSpacing = setting.EnableLetterSpacing ? setting.letterSpacing : 0,
        };
        text.Color = setting.textColor;
        text.Alignment = setting.alignment;
        text.ObeysTags = setting.obeysTags;
        text.Wraps = setting.wraps;
        text.Cuts = setting.cuts;
        // With best fit the style above starts at maxSize and this is the lower limit, for example
        // from 26 down to 18. Zero stands for no shrinking.
        text.SmallestSize = setting.bestFit ? setting.minSize : 0;
        ApplyLines(text, setting);
    }

    protected override void OnCreated() => textComponent = GetComponent<Text>();

    protected override void OnStarted()
    {
        if (AutoChangeFontTextComponentManager.Instance is { } manager && manager.ReturnNowLangFontSettingByID(className) is { } setting)
        {
            ApplyLanguageTextSettingToText(setting);
        }
    }

    private void ApplyLines(Text text, LanguageTextSetting setting)
    {
        // An outline that is already there is reused, so applying settings repeatedly doesn't pile
        // up components.
        var outline = GetComponent<TestUIOutline>();
        if (setting.EnableOutlineAndShadow)
        {
            if (outline == null) outline = Object.AddComponent<TestUIOutline>();
            // One offset other than zero is enough for a shadow; with both at zero only the
            // outline is asked for.
            var hasShadow = setting.ShadowOffsetX != 0 || setting.ShadowOffsetY != 0;
            outline.Init(setting.OutlineColor, setting.OutlineWidth, hasShadow, setting.ShadowColor, setting.ShadowOffsetX, setting.ShadowOffsetY);
            outline._Refresh();
        }
        else if (outline != null)
        {
            // The material is reset only together with the removal of an outline, so a text that
            // had none keeps its own material.
            text.Material = null;
            outline.DestroyNow();
        }
    }
}
