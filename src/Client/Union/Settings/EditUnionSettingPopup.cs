using Engine;

namespace ZarnGame.Client;

/// <summary>Officers change the union's settings here; the leader can also rename it, for diamonds.</summary>
public class EditUnionSettingPopup : UIPopupBase
{
    [Part] public Text unionName = null!;
    [Part] public SceneObject editUnionName = null!;
    [Part] public UnionSettingsForm form = null!;

    private static OverlapUIManager Screens => OverlapUIManager.Instance;

    /// <summary>Opens it for the player's own union.</summary>
    public static void Open()
    {
        var player = ClientDataController.Instance.fromServerData.playerData;
        if (player.playerUnion?.unionDB is not { } union) return;
        var popup = Screens.GetPopup<EditUnionSettingPopup>();
        if (player.unionMemberData?.memberDBEntity?.Title.CanEditName() == true) popup.InitWithEditName(union);
        else popup.Init(union);
        Screens.PopupDirectly<EditUnionSettingPopup>();
    }

    public void Init(UnionDBEntity unionDB)
    {
        unionName.Content = unionDB.Name;
        editUnionName.Active = false;
        form.SetData(unionDB);
    }

    public void InitWithEditName(UnionDBEntity unionDB)
    {
        Init(unionDB);
        editUnionName.Active = true;
    }

    public void OnClick_Save() => ConnectionController.Instance.SendEditUnionSettingRequest(form.GetDBEntity(unionName.Content), isEditName: false);

    public void OnClick_EditName()
    {
        Screens.GetPopup<ChangeNamePanel>().SetDataForUnionName(
            unionName.Content, name => ConnectionController.Instance.SendEditUnionSettingRequest(form.GetDBEntity(name), isEditName: true));
        Screens.PopupDirectly<ChangeNamePanel>();
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<EditUnionSettingPopup>();
}
