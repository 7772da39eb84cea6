// The game keeps state of the class, so two games cannot run side by side.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
