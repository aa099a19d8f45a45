/*
 * Instantiates an element's template under the layer for its panel type and records it in uiTable,
 * which answers later requests for that type. GetPanel loads at once, GetPanelAsync awaits the
 * template behind the loading bar, and both pass it to Keep. A new element's container, if it has
 * one, starts switched off.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>How elements come into being.</summary>
public abstract partial class UIManagerBase
{
    /// <summary>How many templates are being waited for.</summary>
    [NotCopied] private int loads;

    public virtual UIBase GetPanel(Type type, EUIPanelType panelType = EUIPanelType.Panel) =>
        IsPanelExist(type) ? uiTable[type] : Keep(type, StaticDataGetter.LoadUI(type.Name), panelType);

    public virtual async Task<UIBase> GetPanelAsync(Type type, EUIPanelType panelType = EUIPanelType.Panel)
    {
        if (IsPanelExist(type)) return uiTable[type];
        // The bar can't announce its own loading, so this bypasses the counter.
        if (type == typeof(LoadingBar)) return Keep(type, await StaticDataGetter.LoadUIAsync(type.Name), panelType);
        var bar = GetPanel<LoadingBar>(EUIPanelType.Bar);
        // Overlapping loads share one bar: with two under way the count goes 0, 1, 2, 1, 0, so the
        // first shows it and the last to end hides it.
        if (loads++ == 0) bar.Show();
        try
        {
            var template = await StaticDataGetter.LoadUIAsync(type.Name);
            // Another caller may have loaded it meanwhile.
            return IsPanelExist(type) ? uiTable[type] : Keep(type, template, panelType);
        }
        finally
        {
            // A failed load is counted down too, and the bar may have been destroyed during the
            // wait.
            if (--loads == 0 && bar != null) bar.Hide();
        }
    }

    private UIBase Keep(Type type, SceneObject template, EUIPanelType panelType)
    {
        var layer = panelType switch
        {
            EUIPanelType.Panel => panelParentTrans,
            EUIPanelType.Bar => barPanelTrans,
            EUIPanelType.CutIn => cutInTrans,
            _ => popupPanelTrans,
        };
        var made = SceneObject.Instantiate(template, layer);
        made.Active = true;
        if (made.GetComponent(type) is not UIBase element)
        {
            Destroy(made);
            throw new InvalidOperationException($"The template {template.Name} has no {type.Name} on its top object");
        }
        if (element.container != null) element.container.Active = false;
        if (panelType != EUIPanelType.Panel) element.setCanvasOrder(element.getCanvasOrder());

        var place = made.Rect;
        place.LocalScale = Vector3.One;
        place.LocalRotation = Quaternion.Identity;
        place.LocalPosition = Vector3.Zero;
        place.AnchoredPosition = Vector2.Zero;
        // Read from the template, because the copy's order may have been changed above.
        if (template.GetComponent<Canvas>() is { } canvas) element.presaveCanvasOrder = canvas.Order;
        uiTable[type] = element;
        return element;
    }
}
