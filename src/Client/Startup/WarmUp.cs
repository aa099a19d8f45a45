using ProtoBuf;

namespace ZarnGame.Client;

/// <summary>What many screens need and the first of them would wait for. One worker does it while the player looks at the lobby.</summary>
public static class WarmUp
{
    public static Task Start()
    {
        var board = GameContext.Current.Tables.MapBytes(ArenaSettingExcelManager.Instance.GetList()[0].mapFileName);
        return Task.Run(() =>
        {
            // The first map compiles the serialisers of all slots and objects.
            Serializer.Deserialize<FullMapData>(board.AsSpan());
            foreach (var hero in FigureArt.Shared.Names.Where(static name => !name.Contains('/'))) FigureSkeletons.Get(hero);
        });
    }
}
