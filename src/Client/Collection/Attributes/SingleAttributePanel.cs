/*
 * Fills one attribute row from a text and the attribute name table, and marks it when it is given
 * a gain. SetAttribute comes first: it stores the text and suffix that later calls use, and resets
 * the row to no gain. SetLevelUpAttribute then colours the row and starts the light sweep, which
 * OnFrame moves on for as long as canLvUp holds. The info button hands the stored key and value to
 * a callback that the owner sets.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>One number of a card: icon, title, value, and the next level's gain on a green, gleaming row.</summary>
[NeedsRect]
public class SingleAttributePanel : Component
{
    private const char no_breaking_space = '\u00A0';
    private static readonly SKColor Shaded = new(0xFFF6F0FA);
    private static readonly SKColor Rising = new(0xFFDDF8C4);

    [Part] public Graphic bg = null!;
    [Part] public Image leftImage = null!;
    [Part] public Image barFlash = null!;
    [Part] public Text titleText = null!;
    [Part] public Text valueText = null!;
    [Part] public Text LevelUpAttributeValueText = null!;
    public SceneObject? levelUpIcon;
    public SceneObject? infoButton;
    public float barFlashSpeed = 1.5f;
    public float barFlashInterval = 1;

    /// <summary>
    /// Made at the first gain and reused for later ones.
    /// </summary>
    [NotCopied] private LightSweep? sweep;
    [NotCopied] private Action<string, string>? infoButtonCallBack;
    [NotCopied] private CardAttributeText? attributeText;
    /// <summary>
    /// Kept from SetAttribute so that the gain ends with the same suffix as the value.
    /// </summary>
    [NotCopied] private string suffix = "";

    /// <summary>The row shows a gain.</summary>
    public bool canLvUp { get; private set; }

    public RectTransform SelfRectTransfrom => Object.Rect;

    /// <param name="index">The row's position in a grid of two columns, which is shaded like a chessboard.</param>
    public void SetAttribute(CardAttributeText text, int index, bool showInfoButton)
    {
        var row = AttributeTextHandler.RowOf(text.name);
        attributeText = text;
        suffix = row.suffix;
        // The shading repeats every two rows of the grid: positions 1 and 2 are shaded, 0 and 3
        // are white, and 4 is white again.
        bg.Color = index % 4 is 1 or 2 ? Shaded : SKColors.White;
        titleText.Content = row.GetMetaName();
        // Non-breaking spaces keep the prefix, number and suffix from being torn apart where the
        // text wraps.
        valueText.Content = (row.prefix + text.attrValue + row.suffix).Replace(' ', no_breaking_space);
        if (StaticDataGetter.FindAsset<Sprite>("Sprite/AttrIcon/", row.iconName) is { } icon) leftImage.Sprite = icon;
        else Log.Error("LoadAttrIconSprite Error!");
        CardLooks.Show(infoButton, showInfoButton && text.hasInfo);
        // Clears the gain of an earlier use, so a caller has to set the new gain after
        // SetAttribute, not before.
        SetLevelUpAttribute(0);
    }

    /// <summary>
    /// Any difference other than 0 counts as a gain, a negative one too. With 0 the method returns
    /// before touching the background, whose chessboard colour comes from SetAttribute.
    /// </summary>
    public void SetLevelUpAttribute(float diff)
    {
        canLvUp = diff != 0;
        LevelUpAttributeValueText.Content = canLvUp ? AttributeTextHandler.FormatGain(diff, suffix) : "";
        barFlash.Object.Active = canLvUp;
        CardLooks.Show(levelUpIcon, canLvUp);
        if (!canLvUp) return;
        bg.Color = Rising;
        (sweep ??= new LightSweep(barFlash, SelfRectTransfrom)).Restart();
    }

    public void FlashBar() => sweep?.Step(barFlashSpeed, barFlashInterval);

    /// <param name="callback">Gets the row's info key and value.</param>
    public void SetInfoButtonPressedCallBack(Action<string, string>? callback) => infoButtonCallBack = callback;

    public void OnClickInfoButton()
    {
        // A click does nothing before the first SetAttribute or while no callback is set.
        if (attributeText != null) infoButtonCallBack?.Invoke(attributeText.infoIndex, attributeText.attrValue);
    }

    /// <summary>Gives each child the rectangle and text size of its namesake in another row.</summary>
    public void RevertAllChildPosition(SingleAttributePanel template)
    {
        foreach (var child in Transform.Children)
        {
            // A child without a namesake in the template keeps its own layout.
            if (template.Object.Find(child.Object.Name) is not { } model) continue;
            CopyRect(model.Rect, child.Object.Rect);
            if (child.Object.GetComponent<Text>() is { } text && model.GetComponent<Text>() is { } modelText)
            {
                text.Style = modelText.Style;
                text.Wraps = modelText.Wraps;
                text.SmallestSize = modelText.SmallestSize;
            }
        }
    }

    /// <summary>Puts a picture of the icon's size behind everything else in the row.</summary>
    public void AddBackGrayItem(Sprite sprite)
    {
        // Cloning the icon's object gives the picture the icon's rectangle; only its name, order,
        // scale and sprite are then set.
        var back = SceneObject.Instantiate(leftImage.Object, Transform);
        back.Name = "Back";
        back.Transform.SetAsFirstSibling();
        back.Transform.LocalScale = Vector3.One;
        back.GetComponent<Image>()!.Sprite = sprite;
    }

    protected override void OnFrame()
    {
        if (canLvUp) FlashBar();
    }

    private static void CopyRect(RectTransform from, RectTransform to)
    {
        to.AnchorMin = from.AnchorMin;
        to.AnchorMax = from.AnchorMax;
        to.Pivot = from.Pivot;
        to.OffsetMin = from.OffsetMin;
        to.OffsetMax = from.OffsetMax;
    }
}
