using Engine;

namespace ZarnGame.Client;

/// <summary>The players of a replay in a chat: two face each other, and those of a party stand in a row.</summary>
[NeedsRect]
public class SmallPlayerList : Component
{
    [Part] private SceneObject duel = null!;
    [Part] private List<SmallPlayerUI> rivals = [];
    [Part] private SmallPlayerUI partyPattern = null!;

    [NotCopied] private readonly List<SmallPlayerUI> party = [];

    public void SetData(SimpleBattleReplay replay)
    {
        List<BattleRecordPlayerDBEntity> players = [.. replay.players.Values];
        duel.Active = players.Count <= rivals.Count;
        foreach (var (view, player) in rivals.Zip(players)) view.Init(player, replay.recordBase.gameMode);
        party.Fill(partyPattern, duel.Active ? [] : players, (view, player) => view.Init(player, replay.recordBase.gameMode));
    }
}
