/*
 * Shows one portrait as a button; the caller supplies the click action and sets the mark of the
 * chosen portrait separately through ShowSelectedImg, so both calls are needed to fill a widget.
 */
using Engine;

namespace ZarnGame.Client;

[NeedsRect]
public class ChangePortraitPrefab : Component
{
    [Part] public Image portraitImage = null!;
    [Part] public ButtonAnimationComponent portraitButton = null!;
    [Part] public SceneObject selectedImg = null!;

    public void SetData(ProfilePhotoExcelEntity row, Action onClick)
    {
        Object.Name = $"Portrait{row.Id}";
        portraitImage.ShowPortrait(row.Id);
        portraitButton.SetInteractable(onClick, interactable: true, showInteractable: true);
    }

    public void ShowSelectedImg(bool isSelected) => selectedImg.Active = isSelected;
}
