namespace ZarnGame.Ui;

/// <summary>Special treatment that a screen asks of the UI manager.</summary>
[Flags]
public enum ScreenRoles
{
    /// <summary>A panel behind the lobby's bottom bar. Showing it closes whatever is still open, but keeps the way back.</summary>
    MainTab = 1,

    /// <summary>Needed on the way back to the login, so <see cref="UIManagerBase.ClearAllUI"/> keeps it.</summary>
    KeptAtLogout = 2,

    /// <summary>The one panel to which everything leads back.</summary>
    Main = 4,
}

/// <summary>Gives a screen's class its roles, so that the manager needs no list of screen names.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class ScreenRoleAttribute(ScreenRoles roles) : Attribute
{
    public ScreenRoles Roles => roles;
}
