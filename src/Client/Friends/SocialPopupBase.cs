using Engine;

namespace ZarnGame.Client;

/// <summary>A popup that shows friends or mail, and redraws itself when they change.</summary>
public abstract class SocialPopupBase : UIPopupBase
{
    [NotCopied] private ClientDataController? data;

    /// <summary>The changes that make it call <see cref="Refresh"/>.</summary>
    protected virtual PlayerChange Watched => 0;

    public override void OnShow() => Refresh();

    public override void OnComeback() => OnPlayerChanged(PlayerChange.All);

    public virtual void OnClick_Close() => Screens.ClosePopupDirectly(GetType());

    protected virtual void Refresh() { }

    protected override void OnCreated() => (data = ClientDataController.Instance).Changed += OnPlayerChanged;

    protected override void OnDestroyed()
    {
        if (data is not null) data.Changed -= OnPlayerChanged;
    }

    private void OnPlayerChanged(PlayerChange change)
    {
        if (IsOpen && (change & Watched) != 0 && Player.playerDBEntity is not null) Refresh();
    }
}
