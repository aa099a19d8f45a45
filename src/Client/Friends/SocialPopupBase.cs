using Engine;

namespace ZarnGame.Client;

/// <summary>A popup that shows friends or mail, and redraws itself when they change.</summary>
public abstract class SocialPopupBase : UIPopupBase
{
    [NotCopied] private ClientDataController? data;

    /// <summary>Something changed during a battle, which puts open popups away and brings them back without <see cref="OnShow"/>.</summary>
    [NotCopied] private bool isStale;

    /// <summary>The changes that make it call <see cref="Refresh"/>.</summary>
    protected virtual PlayerChange Watched => 0;

    public override void OnShow() => Refresh();

    public virtual void OnClick_Close() => Screens.ClosePopupDirectly(GetType());

    protected virtual void Refresh() { }

    protected override void OnCreated() => (data = ClientDataController.Instance).Changed += OnPlayerChanged;

    protected override void OnDestroyed()
    {
        if (data is not null) data.Changed -= OnPlayerChanged;
    }

    protected override void OnFrameWhileShown()
    {
        if (!isStale) return;
        isStale = false;
        Refresh();
    }

    private void OnPlayerChanged(PlayerChange change)
    {
        if ((change & Watched) == 0 || Player.playerDBEntity is null) return;
        if (IsOpen) Refresh();
        else isStale = true;
    }
}
