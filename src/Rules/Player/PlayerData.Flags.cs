namespace ZarnGame;

// The account's flags: what the player has seen and done.
public partial class PlayerData
{
    public bool HasFlag(string name) => playerFlag?.ContainsKey(name) ?? false;

    public void SetFlag(string name, string value) =>
        (playerFlag ??= [])[name] = new PlayerFlagDBEntity { playerKey = playerDBEntity?.PlayerKey ?? "", flagName = name, flagValue = value };

    public void ClearFlag(string name) => playerFlag?.Remove(name);
}
