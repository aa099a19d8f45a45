using Engine;

namespace ZarnGame.Battle;

// Players who have lost the connection.
public partial class ClientBattleControllerBase
{
    /// <summary>By player index.</summary>
    public IReadOnlyCollection<int> AbsentPlayers { get; private set; } = [];

    /// <summary>Tells who has gone since the last call, and who is back. Nobody waits for a player who is out.</summary>
    public void SetAbsentPlayers(IReadOnlyCollection<int> absentPlayers)
    {
        var before = AbsentPlayers;
        AbsentPlayers = absentPlayers;
        List<string> news = [];
        foreach (var (index, info) in battleSetting.playerInfoList.Index())
        {
            var isAbsent = absentPlayers.Contains(index);
            if (isAbsent == before.Contains(index) || runtimeModel.players.ElementAtOrDefault(index) is { status: EPlayerStatus.Death }) continue;
            var text = Localizer.GetLocalization("BattlePlayerInfoPanel", isAbsent ? "HasGone" : "IsBack");
            news.Add(string.Format(text, Text.Escape(info.playerAccountName)));
        }
        if (news.Count > 0) OverlapUIManager.Instance.ShowLifeTimeMessage(string.Join("\n", news));
        if (this.GetInputPanel() is { } panel) panel.MarkAbsentPlayers();
    }
}
