using Engine;

namespace ZarnGame.Battle;

/// <summary>What every kind of battle does when its players appear.</summary>
public static class PlayerPlacing
{
    /// <summary>From now on seats can answer.</summary>
    public static void SeatPlayers(this ClientBattleControllerBase controller)
    {
        if (controller.IsSpectated) DisplayerHandler.Instance.SetThisClientIndex(0);
        foreach (var (index, seat) in controller.playerInputs)
        {
            if (controller.runtimeModel.getPlayer(index) is { } player) seat.SetData(player, controller);
            if (seat.isSelf) DisplayerHandler.Instance.SetThisClientIndex(index);
        }
    }

    /// <summary>Creates the player's token and turns it in the starting direction.</summary>
    /// <returns>null if the character has no figure.</returns>
    public static BattleCharacter? AddCharacter(this ClientBattleControllerBase controller, PlayerBase player)
    {
        var info = player.info;
        if (StaticDataGetter.LoadCharacterPrefab(info.playerDeck.CharacterCardId, info.charModelID) is not { } template)
        {
            controller.playerBehaList.Add(null);
            return null;
        }
        var character = SceneObject.Instantiate(template, controller.transPlayers).GetComponent<BattleCharacter>()!;
        character.SetPlayerData(player);
        character.SetRotation(controller.runtimeModel.mapData.startPoints[player.playerIndex].startDirection);
        controller.playerBehaList.Add(character);
        return character;
    }
}
