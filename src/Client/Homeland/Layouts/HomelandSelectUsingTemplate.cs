/*
 * Fills one entry of the page of layouts and carries out its clicks. SetData, SetAsDefault or
 * SetAsBuyNew decides the kind, and each touches only the parts that kind must have assigned.
 * Choosing a layout or the default goes through Use, which saves the choice and refreshes the
 * page; buying asks first and refreshes when the answer arrives.
 */
using Engine;
using static ZarnGame.Client.HomelandScreens;

namespace ZarnGame.Client;

/// <summary>An entry of the page of layouts: a layout, the choice of none, or the offer of a new one. Each kind has only the parts it needs.</summary>
[NeedsRect]
public class HomelandSelectUsingTemplate : Component
{
    public Text? txtName;
    public Text? txtCost;
    public Image? background;
    public SceneObject? checkMark;
    public ButtonAnimationComponent? btn_Select;

    /// <summary>
    /// The layout's key, not its place in the list. Only SetData sets it, so the default and the
    /// offer must not use the clicks that read it.
    /// </summary>
    [NotCopied] private int index;

    private static int Price => GameDefinitions.Instance.HOMELAND_NEWDECK_NEED_DIAMOND;

    private SelectHomelandPopup popup => GetComponentInParent<SelectHomelandPopup>()!;

    public void SetData(PlayerDecoDeckDBEntity layout, int layoutIndex, bool isInUse)
    {
        index = layoutIndex;
        Object.Name = $"Layout{layoutIndex}";
        Show(LayoutName(layout.DecoDeckName), HomeLandFacilityExcelManager.Instance.GetDataByID(layout.DeckBackgroundID)?.PrefabName, isInUse);
    }

    public void SetAsDefault() => Show(TextOf("Default"), "BtnHomeLandDefault", isInUse: Player.playerSetting?.IsUsingHomeLandMap != true);

    public void SetAsBuyNew() => txtCost!.Content = $"{Price}";

    public void OnClick_SelectToUse()
    {
        // Has to be set before Use, which saves and sends the local data.
        ClientDataController.Instance.clientLocalData.UseHomelandIndex = index;
        Use(isHomeland: true);
    }

    public void OnClick_Default() => Use(isHomeland: false);

    public void OnClick_GoInHomeland() => popup.EnterEditor(index);

    public void OnClick_BuyNew()
    {
        if (Screens.PopupDirectly<TwoButtonPopUpPanel>() is not { } question) return;
        question.SetText(TextOf("BuyHomelandDesc", Price));
        question.ButtonRightDel = ConfirmBuy;
    }

    private void ConfirmBuy()
    {
        // The answer comes later, when the page may be gone, so it is looked up now and checked
        // again in the callback.
        var page = popup;
        new EditPlayerDecoDeckRequestAndResponseHandler(new() { editMode = EHomelandEditDeckMode.Buy }, _ =>
        {
            if (page != null) page.RefreshGrid();
        }).Send();
    }

    private void Show(string name, string? thumbnail, bool isInUse)
    {
        txtName!.Content = name;
        checkMark!.Active = isInUse;
        btn_Select!.Object.Active = !isInUse;
        // Without a thumbnail, as when the layout's background isn't in the table, the entry keeps
        // the picture it had.
        if (thumbnail != null) background!.Sprite = StaticDataGetter.Load_Homeland_Thumbnail(thumbnail);
    }

    /// <summary>
    /// The choice is written and saved locally before it is sent. OnClick_Default leaves the stored
    /// index alone and only turns the homeland off.
    /// </summary>
    private void Use(bool isHomeland)
    {
        var client = ClientDataController.Instance;
        client.clientLocalData.UseHomeland = isHomeland;
        client.clientLocalData.SetToPlayerPref();
        client.UpdatePlayerSettingToServer();
        popup.RefreshGrid();
    }
}
