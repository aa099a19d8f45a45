using Engine;

namespace ZarnGame.Ui;

/// <summary>Shows something in motion; the button waits until it is over.</summary>
public class AnimOneButtonPanel : OneButtonPopUpPanel
{
    [Part] public Text titleText = null!;
    [Part] public RectTransform animParent = null!;

    /// <summary>For popups that derive from this one and load an animation only once.</summary>
    protected string storedAnimName = "";

    public override bool isImportantDurringBattle => true;

    public virtual void SetData(string animName, string title)
    {
        InitPanel("");
        LoadAnim(animName);
        titleText.Content = title;
        ShowOkButton();
    }

    /// <summary>One that can't be loaded leaves the popup without, and the player can go on.</summary>
    public virtual void LoadAnim(string animName)
    {
        animParent.RemoveAllChilds();
        if (string.IsNullOrEmpty(animName)) return;
        try
        {
            var anim = SceneObject.Instantiate(StaticDataGetter.LoadMissionAnim(animName), animParent);
            if (anim.GetComponent<IAnimationWithEnd>() is { } lasting) lasting.WhenOver(ShowOkButton);
            else ShowOkButton();
        }
        catch (PrefabNotFoundException)
        {
            ShowOkButton();
        }
    }

    public void ShowOkButton() => btn.SetInteractableAndGrey(true);
}
