namespace Morvesk.Tests;

static class StartedRoutine
{
    extension(Stage stage)
    {
        /// <summary>Starts a routine for a test that steps the frames meanwhile. The task ends as it does.</summary>
        public Task<T> Begin<T>(Func<Task<T>> routine)
        {
            var completion = new TaskCompletionSource<T>();
            stage.Run(async () =>
            {
                try
                {
                    completion.SetResult(await routine());
                }
                catch (Exception error)
                {
                    completion.SetException(error);
                }
            });
            return completion.Task;
        }

        /// <inheritdoc cref="Begin{T}"/>
        public Task Begin(Func<Task> routine) => stage.Begin(async () =>
        {
            await routine();
            return true;
        });
    }
}
