using System.Diagnostics;

namespace Engine;

public sealed partial class HeadlessHost
{
    private Company company;

    /// <summary>The real time after which a peer that still owes an answer fails the run.</summary>
    public TimeSpan PeerPatience { get; set; } = TimeSpan.FromSeconds(60);

    /// <summary>The peer is stepped after every frame. Hosts that step together step a common peer once.</summary>
    public void AddPeer(IHeadlessPeer peer)
    {
        if (!company.Peers.Contains(peer)) company.Peers.Add(peer);
    }

    /// <summary>From now on a frame of either host is a frame of both, so two players of one thread stay level in time.</summary>
    public void StepTogetherWith(HeadlessHost other)
    {
        var joining = other.company;
        if (joining == company) return;
        foreach (var peer in joining.Peers) AddPeer(peer);
        foreach (var host in joining.Hosts) host.company = company;
        company.Hosts.AddRange(joining.Hosts);
    }

    private void StepPeers()
    {
        if (company.Peers.Count == 0) return;
        using var outside = World.Leave();
        foreach (var peer in company.Peers.ToArray())
        {
            peer.Step(TimeSpan.FromSeconds(FrameLength));
            var start = Stopwatch.GetTimestamp();
            var pause = new SpinWait();
            while (peer.IsAnswerAwaited)
            {
                if (Stopwatch.GetElapsedTime(start) > PeerPatience) throw new HeadlessFault($"{peer.GetType().Name} doesn't answer");
                pause.SpinOnce();
                peer.Step(TimeSpan.Zero);
            }
        }
    }

    /// <summary>Hosts that step together, and their peers.</summary>
    private sealed class Company(HeadlessHost first)
    {
        public List<HeadlessHost> Hosts { get; } = [first];

        public List<IHeadlessPeer> Peers { get; } = [];
    }
}
