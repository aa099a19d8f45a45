/*
 * Shows one type of decoration as a button of the catalogue, with a red hint while something of
 * that type can be combined. The popup gives it its type and place through SetData; a press hands
 * both back to the popup, which then sets the highlight on its entries.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The catalogue's entry that selects a type of decoration.</summary>
[NeedsRect]
public class HomelandIllustrationTypeTemplate : Component
{
    public SKColor color_HighLight = new(0xFFFFDD70);
    public SKColor color_Normal = SKColors.White;

    [Part] private Text txtTypeName = null!;
    [Part] private Image imgType = null!;
    [Part] private Graphic background = null!;
    [Part] private SceneObject redHint = null!;

    [NotCopied] private HomeLandDecoTypeExcelEntity excel = null!;
    [NotCopied] private int index;

    public void SetData(HomeLandDecoTypeExcelEntity type, int place)
    {
        excel = type;
        // Has to match the entry's place in the popup's list, since the popup finds the entry to
        // highlight by this number.
        index = place;
        Object.Name = type.DecoID;
        txtTypeName.Content = type.decoName;
        // Needs excel, which is set above.
        CheckRedHint();
        AsyncDataGetter.Load_Homeland_Deco_Icon_WithAsync(type.icon, RewardWidgets.Into(imgType));
    }

    /// <summary>
    /// Looks for the popup among its parents, so the entry works only inside a
    /// HomelandIllustrationPopup.
    /// </summary>
    public void OnClick_Select() => GetComponentInParent<HomelandIllustrationPopup>()!.OnClick_SelectType(excel, index);

    public void SetHighLight(bool isSelected) => background.Color = isSelected ? color_HighLight : color_Normal;

    public void CheckRedHint() => redHint.Active = HomelandIllustrationPopup.HasCanCombineByType(excel.DecoType);
}
