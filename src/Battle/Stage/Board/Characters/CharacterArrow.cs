using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>The ring under a token: it tells whose it is and where it is going.</summary>
public class CharacterArrow : ZarnGameObject
{
    [Part] public SpriteRenderer arrowSprite = null!;
    public bool isSelf;

    /// <summary>The colour belongs to one of more than two players and stays.</summary>
    private bool hasOwnColor;

    /// <summary>The glow around the current player.</summary>
    public SceneObject? glow;

    /// <summary>Creates the arrow of a two-player battle; <c>null</c> if its template is missing.</summary>
    public static CharacterArrow? CreateNewInstance(bool isSelf)
    {
        var made = Create();
        if (made != null) made.isSelf = isSelf;
        return made;
    }

    /// <summary>In a player's own colour, for more than two players.</summary>
    public static CharacterArrow? CreateNewInstanceByIndex(int index)
    {
        var made = Create();
        if (made == null) return null;
        made.hasOwnColor = true;
        made.arrowSprite.Sprite = StaticDataGetter.LoadCharacterArrowSprite_ByIndex(index);
        return made;
    }

    public void ShowTurn(bool isHis)
    {
        if (glow != null) glow.Active = isHis;
    }

    public override void SetRotation(EDirection direction)
    {
        if (!hasOwnColor) arrowSprite.Sprite = StaticDataGetter.LoadCharacterArrowSprite(isSelf, direction);
        base.SetRotation(direction);
    }

    /// <summary>The pictures show every direction; the ring itself only follows its token's turns.</summary>
    public override Quaternion GetRotation(EDirection direction) => Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI);

    private static CharacterArrow? Create() => StaticDataGetter.LoadCharacterArrow() is { } template
        ? SceneObject.Instantiate(template).GetComponent<CharacterArrow>()
        : null;
}
