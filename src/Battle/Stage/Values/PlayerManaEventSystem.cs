/*
 * Copies a player's current mana into an event and sends it to the listeners, where each
 * UIManaDisplayer picks out its own player's.
 */
namespace ZarnGame.Battle;

/// <summary>Tells all displays of a player's mana that it has changed.</summary>
public class PlayerManaEventSystem : EventSystem<UIManaDisplayer.ManaChangeEvent>
{
    private readonly Dictionary<PlayerBase, UIManaDisplayer.ManaChangeEvent> _playerEventDict = new(ReferenceEqualityComparer.Instance);

    public static new PlayerManaEventSystem Instance => GameContext.Current.Get<PlayerManaEventSystem>();

    public void SendManaChange(PlayerBase player)
    {
        // Each player's event object is made once and then overwritten, so a listener that keeps
        // it will see later amounts in it.
        if (!_playerEventDict.TryGetValue(player, out var change)) _playerEventDict[player] = change = new() { TargetPlayer = player };
        change.Value = player.currentMana;
        SendEvent(change);
    }
}
