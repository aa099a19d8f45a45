/*
 * Holds references to one layout's widgets and hands them to a ShopSubPanel, which then works on
 * this layout instead of its own. Only references change hands; no widget is created, moved or
 * hidden.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>A second set of a sub panel's widgets, for templates that hold two layouts.</summary>
public class ShopSubPanelSetting : Component
{
    [Part] public Text descriptionText = null!;
    [Part] public Text titleText = null!;
    [Part] public Text timeCountingText = null!;
    [Part] public Transform shopListParent = null!;
    [Part] public Graphic bg = null!;
    [Part] public Graphic titleBg = null!;
    [Part] public Graphic frame = null!;
    [Part] public SceneObject timeCountRegion = null!;
    public RectTransform? infoRectTransform;

    /// <summary>
    /// Call it before the panel fills its widgets, because texts already written to the old ones
    /// are not carried over.
    /// </summary>
    public void CopyToShopSubPanel(ShopSubPanel subPanel)
    {
        subPanel.descriptionText = descriptionText;
        subPanel.titleText = titleText;
        subPanel.timeCountingText = timeCountingText;
        subPanel.bg = bg;
        subPanel.titleBg = titleBg;
        subPanel.frame = frame;
        subPanel.shopListParent = shopListParent;
        subPanel.timeCountRegion = timeCountRegion;
        // This one may be null, and then it clears the panel's reference as well.
        subPanel.infoRectTransform = infoRectTransform;
    }
}
