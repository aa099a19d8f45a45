using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Connects a feature to the lobby: its button or tab, its red hint, its widgets, and its reaction to what the lobby does. Subclasses are
/// found by type; each world has one instance of each.
/// </summary>
public abstract class LobbyFeature
{
    /// <summary>The <c>SystemConstraintId</c> of the feature's button or tab; <c>null</c> if it has none.</summary>
    public virtual string? ButtonId => null;

    /// <summary>Hooks run in ascending order.</summary>
    public virtual int Order => 0;

    public virtual bool IsButtonShown => true;

    /// <summary>The number on the red hint; 0 shows an exclamation mark if <see cref="HasHint"/> is true.</summary>
    public virtual int HintCount => 0;

    public virtual bool HasHint => HintCount > 0;

    /// <summary>Where the shop shows the player's tickets, while it does.</summary>
    public virtual Transform? TicketCounter => null;

    public virtual IEnumerable<TesterButton> TesterButtons => [];

    public virtual void OnClick() { }

    /// <summary>Refreshes an unlocked button. A tab has one button on each main panel.</summary>
    public virtual void UpdateButton(ButtonAnimationComponent_WithLevel button) => button.ShowHint(HasHint, HintCount);

    /// <summary>The place to call <see cref="MainPanel.AddWidget{T}"/>. Runs again if the lobby is rebuilt, and possibly before a login.</summary>
    public virtual void OnLobbyCreated(MainPanel lobby) { }

    public virtual void OnShow(MainPanel lobby) { }

    /// <summary>The lobby is in front again, also after a battle, and the stored rewards are not applied yet. May run several times per show.</summary>
    public virtual void OnShowOver(MainPanel lobby) { }

    /// <summary>Return true to take over the screen instead of the lobby's reward animations and button refresh.</summary>
    public virtual bool TryTakeOver(MainPanel lobby) => false;

    public virtual void OnHide(MainPanel lobby) { }

    /// <summary>The battle button was pressed. Return true to handle it; later features are not asked.</summary>
    public virtual bool TryStartBattle() => false;

    public virtual void OnChestsChanged(bool isUseMasterKey) { }

    /// <summary>A chest that was won is in the player's records and should fly into its slot now.</summary>
    public virtual void OnChestWon(ChestDBEntity chest) { }

    /// <summary>The rating should be shown as it is in the player's records, without animation.</summary>
    public virtual void OnRatingChanged() { }

    /// <param name="from">Where trophies start their flight; <c>null</c> for no flight.</param>
    public virtual void OnRatingRaised(int elo, Vector3? from) { }

    public virtual void OnCrownProgress(int before, int after, Vector3 from) { }

    /// <summary>A locked button was pressed.</summary>
    /// <param name="requirement">The column of its constraint row that the player doesn't meet.</param>
    public virtual void OnLockedButton(string requirement) { }

    /// <summary>A gift item was chosen in the backpack. Return true to handle it.</summary>
    public virtual bool TryShareGift(PlayerItemExcelEntity item, int count) => false;

    /// <summary>The experience bar has rolled over to a new account level.</summary>
    public virtual void OnLevelUp(int level) { }
}
