/*
 * Puts a player's dummy on a slot for a preview. PlayerCharDummyManager keeps dummies by guid, so
 * a run first looks for an existing one and creates and tints it only if there is none. Either way
 * the dummy is then turned, placed and activated.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>A figure that stands for a player in a preview. Each run of the preview uses the same one.</summary>
public class CreatePlayerCharacterDummyDAHandler : ClientDAHandlerBase<CreatePlayerCharacterDummyDA>
{
    protected override async Task<Task> ExecuteSimulationDAInternalAsync(
        CancellationToken ct, CreatePlayerCharacterDummyDA cmd, ClientBattleControllerBase controller)
    {
        if (ct.IsCancellationRequested) return Task.CompletedTask;
        if (!PlayerCharDummyManager.Instance.TryGetPlayerChar(cmd.PlayerDummyGuid, out var dummy))
        {
            // Without a prefab the preview goes on without a dummy; steps that look it up by guid
            // then skip it.
            if (CreateDummy(cmd, controller) is not { } made) return Task.CompletedTask;
            dummy = made;
            await PreviewTint.Apply(dummy.Object, cmd.TeamType);
        }
        dummy.SetRotation(cmd.Direction);
        dummy.SetToZarnGamePosition(cmd.X, cmd.Y);
        // RemovePlayerCharacterDummyDAHandler deactivates the dummy between runs, so a reused one
        // must be switched on again.
        dummy.Object.Active = true;
        return Task.CompletedTask;
    }

    private static BattleCharacter? CreateDummy(CreatePlayerCharacterDummyDA cmd, ClientBattleControllerBase controller)
    {
        if (StaticDataGetter.LoadCharacterPrefab(cmd.CharCardId, cmd.CharModelName) is not { } template) return null;
        var dummy = SceneObject.Instantiate(template, controller.transPlayers).GetComponent<BattleCharacter>()!;
        // Registered before the tint is awaited, so a removal in the meantime can already find the
        // dummy.
        PlayerCharDummyManager.Instance.AddPlayerChar(cmd.PlayerDummyGuid, dummy);
        dummy.InitArrowObjects(cmd.TeamType is TeamType.Alliance, playerIndex: 0, totalPlayers: 2);
        // Draws the dummy in the front layer with the order used for effects.
        if (dummy is RigBattleCharacter shown) shown.SetCharacterSortingLayer(SortingLayerNames.FrontObjectLayer, SortingLayerExtension.SORTINGORDER_EFFECT);
        return dummy;
    }
}
