using Engine;

namespace ZarnGame.Client;

// The feature buttons: their gates and red hints.
public partial class MainPanel
{
    /// <summary>The feature buttons and tabs by their constraint ids, in the template's order.</summary>
    [NotCopied] public readonly OrderedDictionary<string, ButtonAnimationComponent_WithLevel> basicButtons = [];

    /// <summary>The records that the buttons were set up for; a login replaces them.</summary>
    [NotCopied] private PlayerDBEntity? buttonsOwner;

    /// <summary>Checks every button's requirements; one that has just opened plays its unlock animation.</summary>
    public void UpdateLevelButtons()
    {
        foreach (var button in basicButtons.Values)
        {
            if (ShowOrHide(button)) button.RefreshLevel(out _);
        }
    }

    /// <summary>Refreshes the hints of unlocked buttons. <see cref="ClientDataController.NotifyChanged"/> leads here too.</summary>
    public void BasicButton_UpdateRedHints()
    {
        foreach (var button in basicButtons.Values)
        {
            if (ShowOrHide(button)) button.InvokeUpdateFunction();
        }
    }

    /// <summary>Lets the lobby point at what a locked button lacks.</summary>
    public void IslockedAction(string failParamName)
    {
        foreach (var feature in Features) feature.OnLockedButton(failParamName);
    }

    private void BasicButton_Init()
    {
        if (basicButtons.Count == 0)
        {
            foreach (var button in Object.GetComponentsInChildren<ButtonAnimationComponent_WithLevel>(includeInactive: true))
            {
                if (button.SystemConstraintId != "") basicButtons.Add(button.SystemConstraintId, button);
            }
        }
        if (buttonsOwner != Player.playerDBEntity)
        {
            buttonsOwner = Player.playerDBEntity;
            foreach (var button in basicButtons.Values) LobbyFeatures.Bind(button);
        }
        BasicButton_UpdateRedHints();
    }

    private void UpdateButtons()
    {
        UpdateLevelButtons();
        BasicButton_UpdateRedHints();
    }

    private bool ShowOrHide(ButtonAnimationComponent_WithLevel button)
    {
        var isWanted = LobbyFeatures.Find(button.SystemConstraintId) is not { IsButtonShown: false };
        var hidesWhileLocked = button.systemExcel is { disableMethod: ESystemConstraint_DisableMethod.Inactive };
        return button.Object.Active = isWanted && (!hidesWhileLocked || button.GetPressEnable());
    }
}
