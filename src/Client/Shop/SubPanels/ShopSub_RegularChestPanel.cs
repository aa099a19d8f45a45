/*
 * Colours a chest block by its row. For rows other than Normal the fields shift roles: the area
 * colour goes to the title's background, the title colour to its text, and the frame colour to its
 * outline.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Any colour row but the normal one paints only the title.</summary>
public class ShopSub_RegularChestPanel : ShopSubPanel
{
    protected override void SetColor(ShopMainColorExcelEntity colors)
    {
        if (colors.id == "Normal")
        {
            base.SetColor(colors);
            return;
        }
        Paint(titleBg, colors.ShopChestAreaPanelColor);
        Paint(titleText, colors.ShopChestTitlePanelColor);
        if (!TextColor.TryParse(colors.ShopChestAreaFrameColor, out var color) || titleText.GetComponent<TestUIOutline>() is not { } outline) return;
        outline.OutlineColor = outline.ShadowColor = color;
        // Called once both outline colours are set.
        outline._Refresh();
    }
}
