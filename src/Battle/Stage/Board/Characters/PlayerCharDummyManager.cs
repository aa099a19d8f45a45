/*
 * Registers preview tokens by Guid for lookup. Adding an id that is still registered throws, so
 * remove the old entry first; removing an unknown id does nothing.
 */
namespace ZarnGame.Battle;

/// <summary>The copies of tokens that previews move about.</summary>
public class PlayerCharDummyManager : Singleton<PlayerCharDummyManager>
{
    private readonly Dictionary<Guid, BattleCharacter> _charDict = [];

    public void AddPlayerChar(Guid id, BattleCharacter character) => _charDict.Add(id, character);

    public void RemovePlayerChar(Guid id) => _charDict.Remove(id);

    public bool TryGetPlayerChar(Guid id, [System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out BattleCharacter? character) =>
        _charDict.TryGetValue(id, out character);
}
