/*
 * Films each token with a camera of its own into a texture that the interface can show as a live
 * portrait. InitialPlayerIcon fills both dictionaries under the player index and hangs the camera
 * below the token's event receiver, so that it moves along. GetPlayerIcon then hands out the
 * texture, and SetPlayerIconCamera changes just the layers the camera sees. Before
 * InitialPlayerIcon has run for an index, the getter returns null and the layer change does
 * nothing.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>Portraits that show the tokens as they move.</summary>
public partial class DisplayerHandler
{
    private const string PortraitLayer = "Player";
    private const int PortraitSize = 256;

    [NotCopied] private readonly Dictionary<int, RenderTexture> dic_playerIcon = [];
    [NotCopied] private readonly Dictionary<int, Camera> dic_playerIconCamera = [];

    public RenderTexture? GetPlayerIcon(int playerIndex) => dic_playerIcon.GetValueOrDefault(playerIndex);

    public void InitialPlayerIcon(BattleCharacter character)
    {
        if (character.eventReciever == null) return;
        var index = character.playerBaseData.playerIndex;
        if (!dic_playerIcon.TryGetValue(index, out var picture)) picture = dic_playerIcon[index] = new RenderTexture(PortraitSize, PortraitSize, "portrait");
        // The camera hangs under the token and can go with it while its entry stays, so a null
        // entry is replaced like a missing one.
        if (!dic_playerIconCamera.TryGetValue(index, out var camera) || camera == null)
            camera = dic_playerIconCamera[index] = new SceneObject("Camera").AddComponent<Camera>();

        camera.Object.Name = $"PlayerIconCamera_{index}";
        var place = camera.Transform;
        place.SetParent(character.eventReciever.Transform, keepWorldPlace: false);
        place.LocalScale = new(1);
        var isLoggedIn = ClientDataController.Instance.fromServerData.playerData.playerDBEntity?.PlayerKey == character.playerBaseData.info.playerAccountId;
        // The logged-in player's token is filmed from the opposite side. The two half turns below
        // add up to one about the vertical axis, which matches that place.
        place.LocalPosition = new(0, 3.25f, isLoggedIn ? 1 : -1);
        if (isLoggedIn) place.EulerAngles = new(180, 0, 180);
        camera.Orthographic = true;
        camera.OrthographicSize = GameDefinitions.Instance.PLAYER_ICON_SIZE;
        camera.Clear = CameraClear.Color;
        camera.Background = SKColors.Transparent;
        camera.Layers = LayerNames.MaskOf(PortraitLayer, "Outline");
        camera.Target = picture;
    }

    /// <summary>The player's portrait shows only what is on that layer.</summary>
    public void SetPlayerIconCamera(int playerIndex, string layerName)
    {
        if (GameDefinitions.Instance.SHOW_MOTION_ICON && dic_playerIconCamera.TryGetValue(playerIndex, out var camera) && camera != null)
        {
            camera.Layers = LayerNames.MaskOf(layerName);
        }
    }

    private void ForgetPortraits()
    {
        dic_playerIcon.Clear();
        dic_playerIconCamera.Clear();
    }
}
