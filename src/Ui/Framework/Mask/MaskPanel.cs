using System.Collections;
using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// Dims the screen behind popups. Of the popups with the same colour only the topmost gets a veil beneath it, so
/// nothing is dimmed twice; the topmost one that asks for it gets blurred pictures of the screen.
/// </summary>
public abstract class MaskPanel : UIPopupBase
{
    /// <summary>A blurred picture comes in this many sizes.</summary>
    private const int PicturesPerGroup = 4;

    public Action? OnClick_Callback;
    public List<RawImage> screenShotObjects = [];
    public List<BlackSubPanel> blackSubPanels = [];

    /// <summary>Covers the whole screen while the game goes back to its login.</summary>
    public Image? blackColor;
    [NotCopied] protected int numberOfBlurs;

    public override bool isImportant => true;

    protected override void OnCreated()
    {
        foreach (var veil in blackSubPanels) screenShotObjects.AddRange(veil.screenShotObjects);
    }

    /// <summary>Puts the veils under the popups that are open now.</summary>
    public void SetBlackPanel(IEnumerable<UIPopupBase> popupInstack, UIPopupBase currentPopup)
    {
        UIPopupBase? blurred = null;
        var byColor = new OrderedDictionary<SKColor, UIPopupBase>();
        foreach (var popup in popupInstack.Prepend(currentPopup))
        {
            if (popup == null) continue;
            if (popup.blackPanelNumberOfBlurs <= 0) UpdateDictionary(popup, popup.ColorOfBlackPanel, byColor);
            else if (blurred is null || IsAbove(popup, blurred)) blurred = popup;
        }

        var layers = new SortedList<int, UIPopupBase>();
        if (blurred is not null) layers.Add(blurred.getNowCanvasOrder(), blurred);
        foreach (var popup in byColor.Values) layers.TryAdd(popup.getNowCanvasOrder(), popup);

        for (var i = 0; i < blackSubPanels.Count; i++)
        {
            var isUsed = i < layers.Count;
            blackSubPanels[i].Object.Active = isUsed;
            if (!isUsed) continue;
            var (order, popup) = (layers.Keys[i], layers.Values[i]);
            blackSubPanels[i].SetLayerAndColor(order, popup.ColorOfBlackPanel, popup.blackPanelNumberOfBlurs);
        }
    }

    /// <summary>Keeps the topmost popup of each colour.</summary>
    public void UpdateDictionary(UIPopupBase onePop, SKColor onePopColor, IDictionary<SKColor, UIPopupBase> dicToUpdate)
    {
        if (!dicToUpdate.TryGetValue(onePopColor, out var known) || IsAbove(onePop, known)) dicToUpdate[onePopColor] = onePop;
    }

    public void SetNumberOfBlurs(int number) => numberOfBlurs = number;

    /// <summary>Panels and bars may have been off while a still picture stood for them.</summary>
    public void ReactivePanelAndBar()
    {
        SwitchPanelsAndBars(true);
        numberOfBlurs = 0;
    }

    /// <summary>The second click on a button can land beside the popup that the first has opened.</summary>
    public override void OnShow() => IgnorePressesUntilPause();

    public override void OnHide()
    {
        base.OnHide();
        ReactivePanelAndBar();
    }

    public void OnClick_Whole() => OnClick_Callback?.Invoke();

    /// <summary>Takes a fresh picture of the screen for the images that show this size of it.</summary>
    public void SetRenderTexture(Texture renderTexture, int index)
    {
        for (var i = index; i < screenShotObjects.Count; i += PicturesPerGroup)
        {
            screenShotObjects[i].Texture = renderTexture;
            screenShotObjects[i].Rect.SizeDelta = CoveringSize();
        }
    }

    public void SwitchScreenShot()
    {
        for (var i = 0; i < screenShotObjects.Count; i++)
        {
            if (numberOfBlurs < 1) screenShotObjects[i].Object.Active = false;
            else if (i < numberOfBlurs) screenShotObjects[i].Object.Active = true;
        }
    }

    public IEnumerator WaitAndHide()
    {
        yield return Wait.FixedStep;
        if (numberOfBlurs > 0) SwitchPanelsAndBars(false);
    }

    private static bool IsAbove(UIPopupBase popup, UIPopupBase other) => popup.getNowCanvasOrder() > other.getNowCanvasOrder();

    private static void SwitchPanelsAndBars(bool on)
    {
        if (!OverlapUIManager.HasInstance) return;
        OverlapUIManager.Instance.panelParentTrans.Object.Active = on;
        OverlapUIManager.Instance.barPanelTrans.Object.Active = on;
    }

    /// <summary>The whole screen in units of the reference resolution, whose shorter side is kept.</summary>
    private System.Numerics.Vector2 CoveringSize()
    {
        var (width, height) = (Object.World.Screen.Width, Object.World.Screen.Height);
        var (targetWidth, targetHeight) = (GameDefinitions.Instance.TARGET_SCREEN_WIDTH, GameDefinitions.Instance.TARGET_SCREEN_HEIGHT);
        return (float)targetWidth / targetHeight < (float)width / height
            ? new(width * targetHeight / height, targetHeight)
            : new(targetWidth, height * targetWidth / width);
    }
}
