using Engine;

namespace ZarnGame.Client;

/// <summary>Officers change the union's settings here; the leader can also rename it, for diamonds.</summary>
public class EditUnionSettingPopup : UIPopupBase
{
    [Part] public Text unionName = null!;
    [Part] public SceneObject editUnionName = null!;
    [Part] public UnionSettingsForm form = null!;

    private static UnionDBEntity? OwnUnion => Player.playerUnion?.unionDB;

    /// <summary>Opens it for the player's own union.</summary>
    public static void Open()
    {
        if (OwnUnion is not { } union) return;
        var popup = Screens.GetPopup<EditUnionSettingPopup>();
        if (Player.unionMemberData?.memberDBEntity?.Title.CanEditName() == true) popup.InitWithEditName(union);
        else popup.Init(union);
        Screens.PopupDirectly<EditUnionSettingPopup>();
    }

    public void Init(UnionDBEntity unionDB)
    {
        unionName.Content = UnionTexts.Read(unionDB.Name);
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
        Screens.GetPopup<ChangeNamePanel>().SetDataForUnionName(unionName.Content, Rename);
        Screens.PopupDirectly<ChangeNamePanel>();
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<EditUnionSettingPopup>();

    /// <summary>The new name is paid for at once, so the form's other changes don't go with it: they wait for the save button.</summary>
    private static void Rename(string name)
    {
        if (OwnUnion is not { } union) return;
        var renamed = new UnionDBEntity();
        renamed.UpdateSetting(union);
        renamed.Name = name.Trim();
        ConnectionController.Instance.SendEditUnionSettingRequest(renamed, isEditName: true);
    }
}
