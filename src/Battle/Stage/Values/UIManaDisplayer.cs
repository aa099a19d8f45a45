/*
 * Listens for mana changes while it is enabled, and passes the amount to its scrolling number when
 * the event concerns TargetPlayer.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Shows a player's mana and rolls on with it.</summary>
public class UIManaDisplayer : Component
{
    /// <summary>Set by whoever places it.</summary>
    [NotCopied] public PlayerBase? TargetPlayer;

    [Part] private UI_ScrollingNumber _manaText = null!;

    public void OnGetEvent(ManaChangeEvent manaChangeEvent)
    {
        // Events for other players arrive here too and are dropped; until TargetPlayer is set, no
        // player's event matches.
        if (ReferenceEquals(manaChangeEvent.TargetPlayer, TargetPlayer)) _manaText.SetNumber(manaChangeEvent.Value, shouldJump: true);
    }

    /// <summary>
    /// Registering doesn't fetch the present mana: the number stays as it was until the next change
    /// is sent.
    /// </summary>
    protected override void OnEnabled() => PlayerManaEventSystem.Instance.RegisterListener(OnGetEvent);

    protected override void OnDisabled() => PlayerManaEventSystem.Instance.UnregisterListener(OnGetEvent);

    public class ManaChangeEvent
    {
        public PlayerBase? TargetPlayer;
        public int Value;
    }
}
