/*
 * Wires the start-up steps into graphs that ZarnGameInitStateController runs level by level.
 * InitFlow branches, and its branches meet in one final node. RecheckFlow is a single chain that
 * downloads no tables or maps, so one without a current copy leads to NeedUpdateClient. Both
 * finish in NearFinishAsync, which reports the outcome unless a step has failed and cancelled the
 * run.
 */
using Engine;
using Node = ZarnGame.Client.ZarnGameInitState;
using Status = ZarnGame.Client.EZarnInitStatus;

namespace ZarnGame.Client;

public partial class ZarnGameInit
{
    /// <summary>The root of a new start-up graph.</summary>
    public Node InitFlow
    {
        get
        {
            var final = new Node(Status.NearFinish, NearFinishAsync);
            // Siblings start in the order given, and CheckVersion fails without awaiting, so an
            // outdated client gets NeedUpdateClient even while the server is in maintenance.
            return new Node(Status.Init, InitAsync).Then(
                new Node(Status.LoadingClientVersion, LoadingClientVersionAsync).Then(
                    Last(Status.LoadingClientLanguage, LoadingClientLanguageAsync),
                    new Node(Status.LoadingMetaFile, LoadingMetaFileAsync).Then(
                        Last(Status.CheckVersion, CheckAPKVersion),
                        Last(Status.CheckServerStatus, CheckServerStatusAsync),
                        new Node(Status.CheckExcelVersion, CheckExcelVersionAsync).Then(
                            new Node(Status.DownloadExcelData, GetExcel).Then(
                                Last(Status.ParseExcelData, ParseExcelAsync))),
                        new Node(Status.CheckMapVersion, CheckMapVersionAsync).Then(
                            Last(Status.DownloadMapData, DownloadMapDataAsync))),
                    Last(Status.LoadAssetBundles, LoadAssetBundleAsync),
                    Last(Status.LoadingImages, LoadingImagesAsync)),
                Last(Status.WaitVideoEnd, WaitUntilVideoEndOrCloseAsync));

            // The end of a branch, which the final node waits for.
            Node Last(Status state, Func<CancellationToken, Task> step)
            {
                // The condition holds the final node back: as a child of WaitVideoEnd it is first
                // visited on level 3, but the tables are parsed on level 6, so it has to wait for
                // level 7.
                final.ConditionStates.Add(new Node(state, step).Then(final));
                return final.ConditionStates[^1];
            }
        }
    }

    /// <summary>The root of a new re-check chain.</summary>
    public Node RecheckFlow =>
        new Node(Status.Recheck, InitAsync).Then(
            new Node(Status.Recheck_LoadingMetaFile, LoadingMetaFileAsync).Then(
                new Node(Status.Recheck_CheckVersion, CheckAPKVersion).Then(
                    new Node(Status.Recheck_CheckServerStatus, CheckServerStatusAsync).Then(
                        new Node(Status.Recheck_CheckExcelVersion, CheckExcelVersionAsync).Then(
                            new Node(Status.CheckMapVersion, CheckMapVersionAsync).Then(
                                new Node(Status.NearFinish, NearFinishAsync)))))));

    /// <summary>Loads the loading bar ahead, so that later loads can show it at once.</summary>
    public static Task InitAsync(CancellationToken token) => Screens.GetPanelAsync<LoadingBar>(EUIPanelType.Bar);

    public static Task WaitUntilVideoEndOrCloseAsync(CancellationToken token) => Delay.Until(static () => !VideoManager.Instance.GetIsVideoPlaying(), token);

    public Task NearFinishAsync(CancellationToken token)
    {
        var outcome = HoldsAllTables && HoldsAllMaps ? EZarnInitOutputCode.Done : EZarnInitOutputCode.NeedUpdateClient;
        // Replaced and not cleared, since a table set made by ParseExcelAsync still reads from the
        // old dictionary. The outcome above must have counted it first.
        CSVDataTable = [];
        try
        {
            FinishAllRun(outcome);
        }
        catch (Exception fault)
        {
            // Stopped here, because Execute would answer a receiver's exception with Fail and
            // overwrite the outcome with LocalDataError.
            Log.Error($"[ZarnGameInit.NearFinishAsync] {fault}");
        }
        return Task.CompletedTask;
    }
}
