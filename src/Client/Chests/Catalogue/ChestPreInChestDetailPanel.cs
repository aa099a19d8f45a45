/*
 * Shows a chest type as a button and reports a press to the callback from Init with the type's id.
 * The highlight is set from outside through SetToSelect, as the button doesn't know which type is
 * chosen.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A chest type in the catalogue's list.</summary>
[NeedsRect]
public class ChestPreInChestDetailPanel : Component
{
    [Part] public Image chestImage = null!;
    [Part] public SceneObject selectedImage = null!;
    [Part] public Text chestTypeText = null!;
    [NotCopied] private Action? onclickCallBack;

    public void Init(ChestMainExcelEntity type, Action<string> callback)
    {
        chestImage.Sprite = StaticDataGetter.LoadUIChestSprite(type.closeImageName);
        chestTypeText.Content = type.chestName;
        // Binds the type's id here, so a press needs no argument.
        onclickCallBack = () => callback(type.chestType);
        SetToSelect(false);
    }

    public void SetToSelect(bool isSelected) => selectedImage.Active = isSelected;

    public void Onclick_Button() => onclickCallBack?.Invoke();
}
