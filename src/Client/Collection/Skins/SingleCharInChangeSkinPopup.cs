using Engine;

namespace ZarnGame.Client;

/// <summary>One skin to choose, or an empty slot. Only the chosen skin's figure moves.</summary>
[NeedsRect]
public class SingleCharInChangeSkinPopup : Component
{
    [Part] public SceneObject checkBoxIfOwn = null!;
    [Part] public SceneObject checker = null!;
    [Part] public SceneObject barIfNotOwned = null!;
    [Part] public SceneObject noDataShowObject = null!;
    [Part] public Text skinName = null!;
    [Part] public CharCardInfoPanel_Rig populateCharPlace = null!;

    [NotCopied] private CharacterModelExcelEntity? skin;
    [NotCopied] private bool ownThis;
    [NotCopied] private Action<string, bool>? callBackCheckBox;

    /// <param name="skinRow"><c>null</c> for an empty slot.</param>
    /// <param name="onChosen">Gets the model id, and whether the player may use it.</param>
    public void Init(CharacterModelExcelEntity? skinRow, bool ownThis, Action<string, bool> onChosen)
    {
        skin = skinRow;
        this.ownThis = ownThis;
        callBackCheckBox = onChosen;
        checkBoxIfOwn.Active = populateCharPlace.Object.Active = skin != null;
        noDataShowObject.Active = skin == null;
        barIfNotOwned.Active = skin != null && !ownThis;
        skinName.Content = skin == null ? "" : skin.IsDefaultModel ? Localizer.GetLocalization("UIChangeCharSkin", "DefaultSkin") : skin.GetCharSkinName();
    }

    /// <summary>Shows the figure in front of a canvas of that order.</summary>
    public void SetRigOrder(int canvasOrder)
    {
        if (skin != null) populateCharPlace.CreateRig(skin.charCardID, canvasOrder, skin.CharModelID);
    }

    public void AutoSetActive(string chosenModelID)
    {
        checker.Active = skin?.CharModelID == chosenModelID;
        populateCharPlace.Speed = checker.Active ? 1 : 0;
    }

    public void Onclick_CheckBox()
    {
        if (skin != null) callBackCheckBox?.Invoke(skin.CharModelID, ownThis);
    }
}
