namespace ZarnGame;

/// <summary>Tells all displays of a player's mana that it has changed.</summary>
public class PlayerManaEventSystem : EventSystem<UIManaDisplayer.ManaChangeEvent>
{
    // A world lives on one thread, and several may live side by side.
    [ThreadStatic] private static PlayerManaEventSystem? instance;

    private readonly Dictionary<PlayerBase, UIManaDisplayer.ManaChangeEvent> _playerEventDict = new(ReferenceEqualityComparer.Instance);

    public static new PlayerManaEventSystem Instance => instance ??= new();

    public void SendManaChange(PlayerBase player)
    {
        if (!_playerEventDict.TryGetValue(player, out var change)) _playerEventDict[player] = change = new() { TargetPlayer = player };
        change.Value = player.currentMana;
        SendEvent(change);
    }
}
