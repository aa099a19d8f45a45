using Engine;

namespace ZarnGame.Battle;

/// <summary>Places panels on the battle's board.</summary>
public partial class WorldFlatUIManager : UIManagerBase
{
    private static readonly WorldLocal<WorldFlatUIManager?> mInstance = new();

    public static WorldFlatUIManager? Instance => mInstance.Value == null ? null : mInstance.Value;

    /// <summary>Creates the direction arrows around a player at a fork.</summary>
    public BattleSelectDirectionPanel CreateBattleSelectPanel(SceneObject charObj, List<EDirection> directions, Action<EDirection>? onClickCallback)
    {
        var panel = ShowPanel<BattleSelectDirectionPanel>();
        panel.Transform.Position = charObj.Transform.Position;
        panel.SetData(directions, onClickCallback);
        return panel;
    }

    /// <returns>null if the player has switched off the destination marks.</returns>
    public BattleDestinationPanel? CreateDestinationPanel(BattleCharacter player, FullMapData map)
    {
        if (!ClientDataController.Instance.clientLocalData.showDestination) return null;
        var panel = ShowPanel<BattleDestinationPanel>();
        panel.SetData(player.playerBaseData, map);
        return panel;
    }

    /// <summary>The screens stand in the world, where the battle's cameras see them anyway.</summary>
    public void SetRenderCamera(Camera? camera) { }

    protected override void OnCreated() => mInstance.Value = this;
}
