/*
 * One badge to choose from: SetData sets its picture, its selection mark and the action that
 * OnClick runs; before that, a click does nothing.
 */
using Engine;

namespace ZarnGame.Client;

[NeedsRect]
public class BadgePrefab : Component
{
    [Part] public Image portraitImage = null!;
    [Part] public SceneObject selectedImg = null!;

    [NotCopied] private Action? onClick;

    public void SetData(string badgeName, bool isSelected, Action onClick)
    {
        Object.Name = badgeName;
        portraitImage.Sprite = StaticDataGetter.LoadUnionBadge(badgeName);
        selectedImg.Active = isSelected;
        this.onClick = onClick;
    }

    public void OnClick() => onClick?.Invoke();
}
