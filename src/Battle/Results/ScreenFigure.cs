using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Puts a player's animated hero on a screen instead of the board.</summary>
public static class ScreenFigure
{
    /// <summary>How far above its screen's canvas a figure is drawn.</summary>
    private const int AboveCanvas = 5;

    /// <summary>Replaces whatever stands at <paramref name="place"/>. The figure looks left unless the place is mirrored.</summary>
    /// <returns><c>null</c> if the hero has no figure.</returns>
    public static RigBattleCharacter? Create(PlayerBase player, Transform place, int canvasOrder)
    {
        place.RemoveAllChilds();
        var template = StaticDataGetter.LoadCharacterPrefab(player.info.playerDeck.CharacterCardId, player.info.charModelID);
        return template == null ? null : Create(template, place, canvasOrder);
    }

    /// <summary>Adds a figure made from a token's template.</summary>
    public static RigBattleCharacter Create(SceneObject template, Transform place, int canvasOrder)
    {
        var figure = SceneObject.Instantiate(template, place).GetComponent<RigBattleCharacter>()!;
        figure.Transform.LocalPosition = Vector3.Zero;
        figure.rigBillboard!.FaceLikeParent();
        figure.rigBillboard.Transform.LocalPosition = Vector3.Zero;
        figure.meshRenderer!.SortingLayer = "";
        figure.meshRenderer.Order = canvasOrder + AboveCanvas;
        return figure;
    }
}
