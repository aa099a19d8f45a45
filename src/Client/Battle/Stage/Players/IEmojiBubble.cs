using Engine;

namespace ZarnGame;

/// <summary>An emoji that a character shows over their token.</summary>
public interface IEmojiBubble
{
    void SetAnchor(Transform anchor);

    void Initial(BattleCharacter character);
}
