using Engine;

namespace ZarnGame.Unseen;

/// <summary>Put on a token to reach it while trying out animations.</summary>
public class BattleCharacterTester : Component
{
    [field: NotCopied] public BattleCharacter? Character { get; private set; }

    protected override void OnCreated() => Character = GetComponent<BattleCharacter>();
}
